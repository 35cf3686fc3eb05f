using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Utilities.Geometry;

namespace Skyline.Presentation.Cameras;

/// <summary>Owns the game's cameras, gives them their target and activates the one of the current mode.</summary>
public abstract class AbstractCameraManager : Component, ICameraManager
{
    public event Action<VirtualCamera?, VirtualCamera?>? OnCameraActivate;

    public List<ThirdPersonCameraContainer> CameraContainers { get; init; } = [];

    public LobbyCamera? Lobby { get; init; }

    public Camera2D? SideCamera { get; init; }

    /// <summary>Full-screen effects, independent of the active camera.</summary>
    public List<Component> MainCameraEffects { get; init; } = [];

    /// <summary>The layers that no camera looks through.</summary>
    public string[] WallLayers { get; init; } = [];

    /// <summary>The camera of the present mode; the game's own in modes that have none which a player could turn.</summary>
    public IThirdPersonCamera PlayerCamera => GetCamera(CurrentCamera) ?? GetCamera(CameraType.Game)!;

    public ILobbyCamera? LobbyCamera => Lobby;

    public bool IsControlledByJoystick { get; set; }

    protected CameraType CurrentCamera { get; set; } = CameraType.None;

    protected SceneObject? TargetUnit { get; private set; }

    public abstract void SetCamera(CameraType nextCameraType);

    public abstract void SetCameraDamping(CameraType camera, Vector3 damping, bool setImmediately);

    public abstract void CompleteCurrentBlend();

    public abstract void SetCurrentFOV(float fov);

    public virtual IThirdPersonCamera? GetCamera(CameraType type)
    {
        foreach (var container in CameraContainers)
        {
            if (container.CameraType == type)
            {
                return container.Camera;
            }
        }

        return null;
    }

    public void SetLobbyTarget(SceneObject? lobbyLook)
    {
        // The lobby's camera stays where the scene has put it.
    }

    public void SetTarget(SceneObject unit)
    {
        TargetUnit = unit;
        SceneObject[] units = [unit];
        foreach (var container in CameraContainers)
        {
            if (container.CameraType != CameraType.Static)
            {
                container.Camera.SetFollowTarget(unit);
                container.Camera.SetTargets(units);
            }
        }

        SideCamera?.SetFollowTarget(unit);
        SideCamera?.SetTargets(units);
    }

    /// <summary>Lets a camera go on from what the screen shows.</summary>
    public void ResetCameraPosition(IThirdPersonCamera camera)
    {
        var view = Runtime.Cameras.Output;
        var vertical = camera.AxisRotations.Y;
        if (camera is { FreeLookCamera: { } rig, FollowedTraget: { IsAlive: true } followed })
        {
            var orbits = rig.Orbits;
            vertical = MathUtilities.InverseLerp(
                orbits[0].Height, orbits[1].Height, orbits[2].Height, view.Position.Y - followed.Position.Y);
            camera.AxisRotationsInput = Vector2.Zero;
        }

        camera.AxisRotations = new Vector2(Maths.Heading(view.Forward), vertical);
        camera.Transform.Position = view.Position;
    }

    public void EnableCamera2D(bool isEnable)
    {
        if (SideCamera is null)
        {
            return;
        }

        if (isEnable)
        {
            SideCamera.Rotate(PlayerCamera.AxisRotations);
        }
        else
        {
            SetActiveCamera();
        }

        SideCamera.IsActive = isEnable;
    }

    protected override void OnCreated()
    {
        Runtime.Cameras.Activated += ActivateCamera;
        Runtime.Cameras.ObstacleLayers = Runtime.Physics.Layers.MaskOf(WallLayers);
        MainCameraEffects.ForEach(effect => Runtime.Cameras.Output.Object!.Add(effect));
    }

    protected override void OnDestroyed() => Runtime.Cameras.Activated -= ActivateCamera;

    /// <summary>The next camera begins where the last one stood.</summary>
    protected void TrySetNextCameraPosition(CameraType next, CameraType last)
    {
        if (GetCameraTransform(last) is { } from)
        {
            GetCameraTransform(next)?.SetPositionAndRotation(from.Position, from.Rotation);
        }
    }

    protected SceneObject? GetCameraTransform(CameraType type) => type switch
    {
        CameraType.Camera2D => SideCamera?.Object,
        CameraType.Lobby => Lobby?.Object,
        _ => GetCamera(type)?.Transform,
    };

    protected void SetActiveCamera()
    {
        var active = GetCamera(CurrentCamera);
        foreach (var container in CameraContainers)
        {
            container.Camera.IsActive = container.Camera == active;
        }

        Lobby?.Object.IsActive = CurrentCamera == CameraType.Lobby;
    }

    private void ActivateCamera(VirtualCamera next, VirtualCamera? last) => OnCameraActivate?.Invoke(next, last);
}
