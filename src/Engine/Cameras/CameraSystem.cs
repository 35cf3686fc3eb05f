using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Cameras;

/// <summary>Selects the active virtual camera and blends between cameras.</summary>
public sealed class CameraSystem
{
    private readonly Runtime _runtime;
    private readonly List<VirtualCamera> _virtualCameras = [];
    private readonly List<Camera> _offscreenCameras = [];
    private Vector3 _positionOffset;
    private Vector3 _rotationOffset;
    private float _fieldOfViewOffset;
    private float _blendTime;
    private float _blendElapsed;
    private bool _isCut;

    internal CameraSystem(Runtime runtime)
    {
        _runtime = runtime;
        CreateOutputObject();
        runtime.On(FramePhase.Cameras, Update);
    }

    /// <summary>Raised with the newly active virtual camera and the previous one, if any.</summary>
    public event Action<VirtualCamera, VirtualCamera?>? Activated;

    /// <summary>The main camera; it survives scene changes.</summary>
    public Camera Output { get; } = new();

    /// <summary>Cameras rendered to their own textures every frame, before the main camera.</summary>
    public IReadOnlyList<Camera> OffscreenCameras => _offscreenCameras;

    /// <summary>Layers whose static colliders block the camera.</summary>
    public LayerMask ObstacleLayers { get; set; } = LayerMask.All;

    /// <summary>The active virtual camera; while null, the output stays where code puts it.</summary>
    public VirtualCamera? Active { get; private set; }

    public bool IsBlending => _blendElapsed < _blendTime;

    /// <summary>Finishes the current blend at once; a switch until the cameras' next update doesn't start one.</summary>
    public void CompleteBlend()
    {
        _blendElapsed = _blendTime;
        _isCut = true;
    }

    /// <summary>Renders a camera to its texture every frame from now on.</summary>
    public void AddOffscreen(Camera camera)
    {
        if (camera.RenderTarget is null)
        {
            throw new ArgumentException("An additional camera needs a render target; the screen belongs to the output.");
        }

        _offscreenCameras.Add(camera);
    }

    public void RemoveOffscreen(Camera camera) => _offscreenCameras.Remove(camera);

    internal PhysicsWorld World => _runtime.Physics;

    /// <summary>Attaches the output to a new object at its current pose.</summary>
    internal void CreateOutputObject()
    {
        var output = new SceneObject("Main camera");
        output.SetPositionAndRotation(Output.Position, Output.Rotation);
        Output.Object = _runtime.Scenes.Add(output, scene: _runtime.Scenes.Persistent);
    }

    internal void Add(VirtualCamera camera)
    {
        _virtualCameras.Add(camera);
        Sort();
    }

    internal void Remove(VirtualCamera camera) => _virtualCameras.Remove(camera);

    /// <summary>Stable sort, highest priority last: equal priorities keep the order in which they were enabled.</summary>
    internal void Sort()
    {
        for (var i = 1; i < _virtualCameras.Count; i++)
        {
            for (var k = i; k > 0 && _virtualCameras[k - 1].Priority > _virtualCameras[k].Priority; k--)
            {
                (_virtualCameras[k - 1], _virtualCameras[k]) = (_virtualCameras[k], _virtualCameras[k - 1]);
            }
        }
    }

    private void Update()
    {
        var seconds = _runtime.Clock.FrameTime;
        CameraPose shot = default;
        foreach (var camera in _virtualCameras)
        {
            shot = camera.Evaluate(seconds);
        }

        if (_virtualCameras.Count == 0)
        {
            Active = null;
            Output.Subject = null;
            Output.IsBehindWall = false;
            return;
        }

        var next = _virtualCameras[^1];
        if (next != Active)
        {
            StartBlend(next, shot);
        }

        _isCut = false;
        _blendElapsed += seconds;
        shot = Blend(shot);
        shot = next.Noise.Shake(shot, seconds);
        Output.Subject = next.Subject;
        Output.IsBehindWall = next.Subject is { } subject && IsBehindWall(subject, shot.Position);
        Output.Position = shot.Position;
        Output.Rotation = shot.Rotation;
        Output.FieldOfView = shot.FieldOfView;
    }

    private void StartBlend(VirtualCamera next, in CameraPose shot)
    {
        var last = Active;
        Active = next;
        _positionOffset = Output.Position - shot.Position;
        _rotationOffset = DeltaEuler(Maths.ToEuler(shot.Rotation), Maths.ToEuler(Output.Rotation));
        _fieldOfViewOffset = Output.FieldOfView - shot.FieldOfView;
        _blendTime = last is null || _isCut ? 0f : next.BlendTime;
        _blendElapsed = 0f;
        Activated?.Invoke(next, last);
    }

    private bool IsBehindWall(Vector3 subject, Vector3 position)
    {
        var distance = Vector3.Distance(subject, position);
        return World.DistanceToWall(subject, (position - subject).Normalized(), distance, 0f, ObstacleLayers) < distance;
    }

    /// <summary>
    /// Fades out the offset from the previous view, so that both cameras keep tracking during a blend and an interrupted blend starts from
    /// what is on screen.
    /// </summary>
    private CameraPose Blend(in CameraPose shot)
    {
        if (!IsBlending)
        {
            return shot;
        }

        var left = 1f - Maths.SmoothStep(0f, 1f, _blendElapsed / _blendTime);
        var position = shot.Position + _positionOffset * left;
        if (Active!.Subject is { } subject)
        {
            position = CameraCollision.ClampToVisible(this, subject, position);
        }

        return new CameraPose(
            position, Maths.Euler(Maths.ToEuler(shot.Rotation) + _rotationOffset * left), shot.FieldOfView + _fieldOfViewOffset * left);
    }

    /// <summary>Blending Euler angles keeps the horizon level.</summary>
    private static Vector3 DeltaEuler(Vector3 from, Vector3 to) =>
        new(Maths.DeltaAngle(from.X, to.X), Maths.DeltaAngle(from.Y, to.Y), Maths.DeltaAngle(from.Z, to.Z));
}
