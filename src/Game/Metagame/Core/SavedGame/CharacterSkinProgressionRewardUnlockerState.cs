using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.SavedGame;

/// <summary>Whether a progression's reward has unlocked a skin.</summary>
public sealed class CharacterSkinProgressionRewardUnlockerState
{
    public required CharacterSkinId CharacterSkinId { get; set; }

    public bool CanUnlock { get; set; }
}
