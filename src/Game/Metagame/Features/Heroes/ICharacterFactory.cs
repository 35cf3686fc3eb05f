using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;

namespace Skyline.Metagame.Features.Heroes;

/// <summary>Makes heroes: new ones with their default skills and skin, and those of the saved game.</summary>
public interface ICharacterFactory
{
    Character CreateNotObtained(CharacterId characterId);

    Character Create(CharacterId characterId, int level);

    Character Create(CharacterState characterState);
}
