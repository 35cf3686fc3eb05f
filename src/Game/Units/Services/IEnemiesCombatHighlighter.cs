namespace Skyline.Units.Services;

/// <summary>Highlights the enemies when the player has not hit one for a while.</summary>
public interface IEnemiesCombatHighlighter
{
    void Enable();

    void Disable();
}
