namespace Skyline.Movement.Anchors;

/// <summary>Keeps the player's zip anchor up to date, frame by frame.</summary>
public interface IWebHandlesScanner
{
    void Enable();

    void Disable();
}
