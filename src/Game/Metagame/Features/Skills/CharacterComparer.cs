using Skyline.Metagame.Features.Heroes;

namespace Skyline.Metagame.Features.Skills;

/// <summary>Compares heroes by id.</summary>
internal sealed class CharacterComparer : IEqualityComparer<Character>
{
    public bool Equals(Character? x, Character? y) => x?.Id == y?.Id;

    public int GetHashCode(Character obj) => obj.Id.GetHashCode();
}
