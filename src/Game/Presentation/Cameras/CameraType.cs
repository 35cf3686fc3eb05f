namespace Skyline.Presentation.Cameras;

/// <summary>What the camera is doing.</summary>
public enum CameraType
{
    Lobby,
    Game,
    GameClimb,
    LevelComplete,
    None,
    Air,
    WebSwing,
    Static,
    Battle,
    Camera2D,
    CutsceneCamera,
    WallHanging,
    GroundedAccelerated,
    CarChaseLock,
    Gliding,
}
