using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Missions.Phases;
using Skyline.Utilities.Coroutines;

namespace Skyline.Presentation.Cameras.Placed;

/// <summary>Opens the lobby's view by widening its camera, and knows the places for that camera.</summary>
public sealed class LobbyCameraPositionController : Component
{
    private readonly CoroutineContainer _blend = new();
    private ICameraManager _cameraManager = null!;

    /// <summary>Degrees at the start of the blend, and while the controller is disabled.</summary>
    public float FieldOfViewStart { get; init; } = 40f;

    /// <summary>Seconds.</summary>
    public float BlendDuration { get; init; } = 2f;

    /// <summary>Degrees at the end of the blend.</summary>
    public float FieldOfView { get; init; } = 60f;

    public Curve Curve { get; init; } = Curve.Linear((0f, 0f), (1f, 1f));

    /// <summary>At least one.</summary>
    public required IReadOnlyList<LobbyCameraPosition> CameraPositions { get; init; }

    [Inject]
    public void Construct(ICameraManager cameraManager)
    {
        _cameraManager = cameraManager;
        cameraManager.SetLobbyTarget(null);
        StartBlend();
    }

    public void StartBlend() => _blend.Start(CoroutineExtention.StartLerp(
        BlendDuration,
        t => _cameraManager.LobbyCamera?.SetFOV(Maths.Lerp(FieldOfViewStart, FieldOfView, Math.Clamp(Curve.Evaluate(t), 0f, 1f)))));

    /// <summary>The first place for an unknown id.</summary>
    public SceneObject GetCameraPosition(SpawnPointId id) =>
        (CameraPositions.FirstOrDefault(position => position.Id == id) ?? CameraPositions[0]).Object;

    protected override void OnDisabled()
    {
        _blend.Stop();
        _cameraManager.LobbyCamera?.SetFOV(FieldOfViewStart);
    }
}
