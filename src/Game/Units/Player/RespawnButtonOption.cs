namespace Skyline.Units.Player;

/// <summary>What the player can do after a hero's death.</summary>
public enum RespawnButtonOption
{
    Restart,
    SelectAliveCharacter,
    Continue,
}
