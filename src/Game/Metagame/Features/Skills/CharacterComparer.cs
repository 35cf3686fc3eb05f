using Skyline.Metagame.Features.Heroes;

namespace Skyline.Metagame.Features.Skills;

/// <summary>Takes all entities of one hero for the same.</summary>
internal sealed class CharacterComparer : IEqualityComparer<Character>
{
    public bool Equals(Character? x, Character? y) => x?.Id == y?.Id;

    public int GetHashCode(Character obj) => obj.Id.GetHashCode();
}
