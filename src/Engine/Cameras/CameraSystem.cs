using System.Numerics;
using Skyline.Engine.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Running;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Cameras;

/// <summary>Chooses the virtual camera that the screen shows, and changes over smoothly from one to the next.</summary>
public sealed class CameraSystem
{
    private readonly Runtime _runtime;
    private readonly List<VirtualCamera> _virtualCameras = [];
    private readonly List<Camera> _others = [];
    private Vector3 _offset;
    private Vector3 _turn;
    private float _widening;
    private float _blendTime;
    private float _blended;

    internal CameraSystem(Runtime runtime)
    {
        _runtime = runtime;
        PlaceOutput();
        runtime.On(FramePhase.Cameras, Update);
    }

    /// <summary>Another virtual camera is shown: the new one, and the one before if there was any.</summary>
    public event Action<VirtualCamera, VirtualCamera?>? Activated;

    /// <summary>What the screen shows; its object outlives scenes.</summary>
    public Camera Output { get; } = new();

    /// <summary>Further views that are drawn every frame before the screen, each into its own picture.</summary>
    public IReadOnlyList<Camera> Others => _others;

    /// <summary>The layers whose buildings a camera never looks through. What moves is no wall.</summary>
    public LayerMask Walls { get; set; } = LayerMask.All;

    /// <summary>The virtual camera that is shown, if any; without one the output stays where code puts it.</summary>
    public VirtualCamera? Active { get; private set; }

    public bool IsBlending => _blended < _blendTime;

    /// <summary>Ends the change from one virtual camera to the next at once.</summary>
    public void CompleteBlend() => _blended = _blendTime;

    /// <summary>Draws a view into its picture from now on, every frame.</summary>
    public void Show(Camera camera)
    {
        if (camera.Picture is null)
        {
            throw new ArgumentException("A further camera needs a picture to draw into; the screen belongs to the output.");
        }

        _others.Add(camera);
    }

    public void Hide(Camera camera) => _others.Remove(camera);

    internal PhysicsWorld World => _runtime.Physics;

    /// <summary>Gives the output an object of its own, at the place from which it was seen last.</summary>
    internal void PlaceOutput()
    {
        var place = new SceneObject("Main camera");
        place.SetPlace(Output.Position, Output.Rotation);
        Output.Object = _runtime.Scenes.Place(place, scene: _runtime.Scenes.Lasting);
    }

    internal void Add(VirtualCamera camera)
    {
        _virtualCameras.Add(camera);
        Sort();
    }

    internal void Remove(VirtualCamera camera) => _virtualCameras.Remove(camera);

    /// <summary>The highest priority goes last; the order among equals, which is that of switching on, stays.</summary>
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
        CameraShot shot = default;
        foreach (var camera in _virtualCameras)
        {
            shot = camera.Shoot(seconds);
        }

        if (_virtualCameras.Count == 0)
        {
            Active = null;
            return;
        }

        var next = _virtualCameras[^1];
        if (next != Active)
        {
            ChangeTo(next, shot);
        }

        _blended += seconds;
        shot = Blend(shot);
        shot = next.Noise.Shake(shot, seconds);
        (Output.Position, Output.Rotation, Output.FieldOfView) = (shot.Position, shot.Rotation, shot.FieldOfView);
    }

    private void ChangeTo(VirtualCamera next, in CameraShot shot)
    {
        var last = Active;
        Active = next;
        _offset = Output.Position - shot.Position;
        _turn = Turn(Maths.ToEuler(shot.Rotation), Maths.ToEuler(Output.Rotation));
        _widening = Output.FieldOfView - shot.FieldOfView;
        _blendTime = last is null ? 0f : next.BlendTime;
        _blended = 0f;
        Activated?.Invoke(next, last);
    }

    /// <summary>
    /// What the old picture had over the new one fades out: both sides of a change go with what they follow,
    /// and a change in the middle of another starts from what is seen.
    /// </summary>
    private CameraShot Blend(in CameraShot shot)
    {
        if (!IsBlending)
        {
            return shot;
        }

        var left = 1f - Maths.SmoothStep(0f, 1f, _blended / _blendTime);
        var position = shot.Position + _offset * left;
        if (Active!.Subject is { } subject)
        {
            position = SightLine.Clear(this, subject, position);
        }

        return new CameraShot(
            position, Maths.Euler(Maths.ToEuler(shot.Rotation) + _turn * left), shot.FieldOfView + _widening * left);
    }

    /// <summary>The turn from one view to another by pitch, yaw and roll, so that the horizon stays level on the way.</summary>
    private static Vector3 Turn(Vector3 from, Vector3 to) =>
        new(Maths.DeltaAngle(from.X, to.X), Maths.DeltaAngle(from.Y, to.Y), Maths.DeltaAngle(from.Z, to.Z));
}
