using Skyline.Metagame.Core.Resources;

namespace Skyline.Metagame.Features.Heroes;

/// <summary>Gives the player parts of the next hero after missions.</summary>
public interface ICharacterUnlockPartsApplier
{
    void ApplyUnlockParts();

    /// <summary>What a mission would give now; nothing once the player has every hero.</summary>
    CharacterParts? GetCurrentCharacterParts();
}
