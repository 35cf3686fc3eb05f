using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Presentation.Cameras;

namespace Skyline.Content.Cameras;

/// <summary>
/// Field of view and orbits of each camera mode, at rest and at full speed. An orbit's radius is the camera's distance; the hero's
/// <c>CameraScale</c> multiplies it.
/// </summary>
internal static class CameraModes
{
    /// <summary>How far the camera keeps off a wall beside a hero on the ground; nearer, it would fill half of the picture.</summary>
    private static readonly WallClearance BesideWall = new(1.6f);

    /// <summary>
    /// From farther back, more of the wall is in the picture, so that in a fight the view turns instead, though no farther than keeps the
    /// hero within its middle third.
    /// </summary>
    private static readonly WallClearance BesideWallInFight = new(2f, Retreat: 0f, Turn: 0.2f);

    /// <summary>In the air a hero passes walls at full speed, which would fill the picture again and again.</summary>
    private static readonly WallClearance BesideWallInFlight = new(5f);

    /// <summary>The orbits of the usual mode at rest, which the player may reshape in the settings.</summary>
    public static ThirdPersonCameraConfig CreatePlayerOrbits() =>
        new(new Orbit(4.4f, 3.0f), new Orbit(1.45f, 4.5f), new Orbit(0.25f, 2.1f)) { LoadConfigsFromPrefs = true };

    public static Dictionary<CameraType, SingleCameraConfig> Create(ThirdPersonCameraConfig playerOrbits) => new()
    {
        [CameraType.Game] = Mode(54f, 66f, playerOrbits, At(5.4f, 4.6f, 2.0f, 6.4f, 0.2f, 3.2f), wallClearance: BesideWall),

        // A fight needs a steady camera, so far back that it shows the ring of opponents. A narrower lens would show the hero larger, but
        // hardly anybody else where a wall leaves no room to step back. Even the lowest orbit is above their heads, so that none stands
        // before the lens; from there the headroom shows the roofs to which a zip leads.
        [CameraType.Battle] = Mode(
            60f, 62f, At(6.0f, 5.2f, 4.5f, 5.6f, 2.0f, 6.2f), At(6.0f, 5.5f, 4.5f, 5.9f, 2.0f, 6.5f), lookAhead: 0.08f,
            wallClearance: BesideWallInFight, foreground: 0.4f, headroom: 0.27f),
        [CameraType.GroundedAccelerated] = Mode(
            60f, 78f, At(4.4f, 3.4f, 1.8f, 4.7f, 0.3f, 4.0f), At(4.6f, 4.4f, 1.5f, 5.6f, 0.2f, 4.8f), wallClearance: BesideWall),

        // A higher camera shows the ground below the falling hero.
        [CameraType.Air] = Mode(
            60f, 72f, At(5.2f, 2.8f, 2.3f, 4.2f, -1.2f, 2.6f), At(5.8f, 3.6f, 2.4f, 5.2f, -1.8f, 2.6f), wallClearance: BesideWallInFlight),

        // Level with the hero, to show where the strands lead; it pulls back with speed.
        [CameraType.WebSwing] = Mode(
            60f, 72f, At(4.8f, 3.2f, 1.4f, 4.2f, -1.4f, 2.6f), At(5.6f, 3.8f, 1.7f, 5.2f, -1.8f, 2.6f), wallClearance: BesideWallInFlight),

        // Hardly below the hero, so that there is more to see than the wall and the sky.
        [CameraType.GameClimb] = Mode(
            68f, 80f, At(3.6f, 3.8f, 0.5f, 4.4f, -2.0f, 2.8f), At(3.6f, 3.8f, 0.2f, 4.4f, -2.2f, 2.8f), lookAhead: 0.12f,
            wallClearance: new(1.8f)),
        [CameraType.WallHanging] = Mode(56f, 60f, At(4.6f, 3.4f, 2.0f, 5.0f, -0.6f, 4.2f), At(4.6f, 3.4f, 2.0f, 5.0f, -0.6f, 4.2f)),
        [CameraType.Gliding] = Mode(
            60f, 76f, At(4.6f, 2.8f, 2.1f, 3.6f, -0.6f, 3.2f), At(4.8f, 3.0f, 2.1f, 3.6f, -1.0f, 3.2f), wallClearance: BesideWallInFlight),

        // These two stand where a scene puts them; their orbits are where the player's camera starts from afterwards.
        [CameraType.Static] = Mode(50f, 50f, At(4.4f, 3.0f, 2.1f, 4.5f, 0.35f, 3.4f), At(4.4f, 3.0f, 2.1f, 4.5f, 0.35f, 3.4f)),
        [CameraType.CutsceneCamera] = Mode(42f, 42f, playerOrbits, playerOrbits),
    };

    private static SingleCameraConfig Mode(
        float fov, float fastFov, ThirdPersonCameraConfig slow, ThirdPersonCameraConfig fast, float lookAhead = 0.2f,
        WallClearance wallClearance = default, float foreground = 0f, float headroom = 0f) =>
        new()
        {
            FOV = new Vector2(fov, fastFov), OrbitsConfigSlow = slow, OrbitsConfigFast = fast, LookAhead = lookAhead,
            WallClearance = wallClearance, Foreground = foreground, Headroom = headroom,
        };

    /// <summary>The height and radius of the top, the middle and the bottom orbit.</summary>
    private static ThirdPersonCameraConfig At(
        float top, float topRadius, float middle, float middleRadius, float bottom, float bottomRadius) =>
        new(new Orbit(top, topRadius), new Orbit(middle, middleRadius), new Orbit(bottom, bottomRadius));
}
