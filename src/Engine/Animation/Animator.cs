using System.Numerics;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Animation;

/// <summary>
/// Animates one skeleton. It sits on the model object, a child of the object that moves through the world. The game sets parameters and
/// triggers; the <see cref="AnimationSet"/> maps them to clips.
/// </summary>
public sealed class Animator : Component
{
    /// <summary>A sudden speed loss above this, in m/s, plays the stop action.</summary>
    private const float BrakingLoss = 3f;

    /// <summary>A gait that sets in faster than this, in m/s, as out of a lunge, fades in.</summary>
    private const float SuddenPace = 2f;
    private const float SecondsToSuddenPace = 0.14f;

    private readonly record struct Fired(int Trigger, double At);

    private readonly Dictionary<int, float> _values = [];
    private readonly List<Fired> _fired = [];
    private readonly MovementTracker _movement = new();
    private readonly Inertializer _momentum = new();
    private readonly AnimatorLayer _whole;
    private readonly AnimatorLayer _upper;
    private readonly PoseEvaluator _poser;
    private readonly Matrix4x4[] _palette;
    private readonly BoneObjects _bones;
    private AnimationSet? _set;
    private Vector3 _rootDelta;
    private float _rootYaw;
    private double _time;
    private bool _isInTransition;
    private bool _isPoseStale = true;
    private bool _isPaletteStale = true;
    private Quaternion _posedFacing;
    private long _posedAt = -100;

    public Animator(Skeleton skeleton, AnimationSet? set = null)
    {
        Skeleton = skeleton;
        _whole = new AnimatorLayer(this, BodyMask.Whole, _momentum);
        _upper = new AnimatorLayer(this, BodyMask.Upper, _momentum);
        _poser = new PoseEvaluator(skeleton, _whole, _upper, _momentum);
        _palette = new Matrix4x4[skeleton.Count];
        _bones = new BoneObjects(this);
        _set = set;
    }

    /// <summary>Raised for each clip event, in order.</summary>
    public event Action<ClipEvent>? EventRaised;

    public Skeleton Skeleton { get; }

    /// <summary>Changing the set keeps parameters and clears triggers and actions.</summary>
    public AnimationSet? Set
    {
        get => _set;
        set
        {
            _set = value;
            _fired.Clear();
            _whole.Stop();
            _upper.Stop();
            Refresh();
        }
    }

    /// <summary>Whether the whole body plays an action rather than a stance.</summary>
    public bool IsPlayingAction => _whole.Action is not null;

    /// <summary>All parameters by id, each stored as a float.</summary>
    public IReadOnlyDictionary<int, float> Parameters => _values;

    /// <summary>Playback speed multiplier.</summary>
    public float Speed { get; set; } = 1f;

    /// <summary>Whether its steps and pastimes differ from those of others, so that a gang doesn't move as one.</summary>
    public bool HasOwnRhythm { get; set; }

    /// <summary>Uses unscaled time, so it keeps playing during a pause.</summary>
    public bool IsUnscaled { get; set; }

    /// <summary>Plays at full speed in slow motion, and stands still during a pause.</summary>
    public bool IsUnslowed { get; set; }

    /// <summary>Drops all triggers, while a timeline says what is played.</summary>
    public bool IgnoresTriggers { get; set; }

    /// <summary>Whether root motion moves this object.</summary>
    public bool AppliesRootMotion { get; set; }

    public AnimatorCulling Culling { get; set; } = AnimatorCulling.WhenFar;

    /// <summary>Last frame's root motion in world space, whether applied or not.</summary>
    public Vector3 RootDelta { get; private set; }

    /// <summary>The rotation accumulated from root motion.</summary>
    public Quaternion RootRotation { get; private set; } = Quaternion.Identity;

    /// <summary>The head's look-at target, weighted by <see cref="LookWeight"/>.</summary>
    public Vector3 LookPoint
    {
        get => _poser.LookPoint;
        set => _poser.LookPoint = value;
    }

    public float LookWeight
    {
        get => _poser.LookWeight;
        set => _poser.LookWeight = value;
    }

    /// <summary>Skinning matrices in this object's space.</summary>
    public Matrix4x4[] Palette
    {
        get
        {
            if (Runtime.Clock.Frame - _posedAt >= FramesBetweenPoses)
            {
                EnsurePose();
            }

            if (_isPaletteStale)
            {
                _isPaletteStale = false;
                _poser.Pose.WritePalette(_palette);
            }

            return _palette;
        }
    }

    /// <summary>The current pose, solved.</summary>
    public Pose Pose
    {
        get
        {
            EnsurePose();
            return _poser.Pose;
        }
    }

    /// <summary>Stride scale relative to the reference body.</summary>
    internal float Size => Skeleton.Size * Object.Scale.Y;

    /// <summary>From 0, for none, to 1. It comes from where the character appeared, so that a replay has the same steps.</summary>
    internal float Rhythm { get; private set; }

    /// <summary>Sideways and forward gait velocity, scaled to the reference body.</summary>
    internal Vector2 LocalVelocity { get; private set; }

    /// <summary>Ground distance covered in this frame.</summary>
    internal float StepLength => _movement.Distance;

    /// <summary>Whether it walks or runs by its own will.</summary>
    public bool WantsToMove { get; private set; }

    private double Now =>
        IsUnscaled ? Runtime.Clock.UnscaledTime : IsUnslowed ? Runtime.Clock.UnslowedTime : Runtime.Clock.GameTime;

    internal float FrameTime =>
        IsUnscaled ? Runtime.Clock.UnscaledFrameTime : IsUnslowed ? Runtime.Clock.UnslowedFrameTime : Runtime.Clock.FrameTime;

    private int FramesBetweenPoses => Culling == AnimatorCulling.Never
        ? 0
        : Vector3.DistanceSquared(Runtime.Cameras.Output.Position, Object.Position) switch
        {
            < 30f * 30f => 0,
            < 70f * 70f => 2,
            _ => 4,
        };

    /// <summary>A stable id for a parameter or trigger name.</summary>
    public static int HashName(string name)
    {
        var hash = 2166136261u;
        foreach (var letter in name)
        {
            hash = (hash ^ letter) * 16777619u;
        }

        return (int)hash;
    }

    public void SetFloat(int id, float value)
    {
        if (_set is not null)
        {
            _values[id] = value;
            _isPoseStale = true;
        }
    }

    public void SetFloat(string name, float value) => SetFloat(HashName(name), value);

    public void SetInt(int id, int value) => SetFloat(id, value);

    public void SetInt(string name, int value) => SetFloat(HashName(name), value);

    public void SetBool(int id, bool value) => SetFloat(id, value ? 1f : 0f);

    public void SetBool(string name, bool value) => SetFloat(HashName(name), value ? 1f : 0f);

    public float GetFloat(int id) => _values.GetValueOrDefault(id);

    public float GetFloat(string name) => GetFloat(HashName(name));

    public int GetInt(int id) => (int)GetFloat(id);

    public int GetInt(string name) => GetInt(HashName(name));

    public bool GetBool(int id) => GetFloat(id) != 0f;

    public bool GetBool(string name) => GetBool(HashName(name));

    /// <summary>Fires a trigger. Its action is timed from now; an inactive animator starts it when enabled.</summary>
    public void SetTrigger(int id)
    {
        if (_set is not null && !IgnoresTriggers)
        {
            ResetTrigger(id);
            _fired.Add(new Fired(id, Now));
            _isPoseStale = true;
        }
    }

    public void SetTrigger(string name) => SetTrigger(HashName(name));

    /// <summary>What a trigger would play now; null for the stance.</summary>
    public AnimatorAction? Find(string trigger) =>
        _set?.Find(HashName(trigger)) is { } variants ? variants[GetInt(variants.Parameter)] : null;

    /// <summary>Plays an action that need not be in the set; null returns to the stance.</summary>
    public void Play(AnimatorAction? action)
    {
        _fired.Clear();
        PlayAction(action, Now);
        _isPoseStale = true;
    }

    /// <summary>Clears a trigger that has not been consumed yet.</summary>
    public void ResetTrigger(int id)
    {
        for (var i = _fired.Count - 1; i >= 0; i--)
        {
            if (_fired[i].Trigger == id)
            {
                _fired.RemoveAt(i);
            }
        }
    }

    public void ResetTrigger(string name) => ResetTrigger(HashName(name));

    /// <summary>Evaluates parameters and triggers now instead of later in the frame.</summary>
    public void Refresh()
    {
        if (IsRunning)
        {
            UpdateTransitions();
            _isPoseStale = true;
        }
    }

    /// <summary>Lets the drawn body follow smoothly when its object is lifted onto a step, or set down from one.</summary>
    /// <param name="height">Metres, negative on the way down.</param>
    public void FollowStep(float height)
    {
        _movement.FollowStep(height);
        _isPoseStale = true;
    }

    public IkGoal GetIkGoal(Limb limb) => _poser.Goal(limb);

    /// <summary>An object that follows a bone, for attachments.</summary>
    public SceneObject GetBone(HumanBone bone) => _bones[(int)bone];

    /// <inheritdoc cref="GetBone(HumanBone)"/>
    public SceneObject? GetBone(string name) => Skeleton.IndexOf(name) is >= 0 and var index ? _bones[index] : null;

    protected override void OnEnabled()
    {
        _movement.Reset(Object);
        _momentum.Reset();
        var place = Vector3.Dot(Object.Position, new Vector3(5.618f, 0f, 7.236f));
        Rhythm = HasOwnRhythm ? place - MathF.Floor(place) : 0f;
        for (var i = 0; i < _fired.Count; i++)
        {
            _fired[i] = _fired[i] with { At = Now };
        }

        RootRotation = Object.Rotation;
        Runtime.Animators.Add(this);
        Refresh();
    }

    /// <summary>Advances the clips by one frame and raises their events.</summary>
    internal void Advance()
    {
        var seconds = FrameTime;
        _time += seconds;
        if (seconds > 0f)
        {
            _movement.Update(Object, seconds, _whole.IsGait ? MathF.Min(1f, LocalVelocity.Length()) : 0f);
        }

        UpdateLocalVelocity(seconds);
        BrakeIfStopped();
        UpdateTransitions();
        InvalidatePose();
        _whole.Advance(Now, seconds * Speed);
        _upper.Advance(Now, seconds * Speed);
        UpdateTransitions();
        InvalidatePose();
    }

    /// <summary>Handles triggers set later in the frame and applies root motion.</summary>
    internal void Finish()
    {
        UpdateTransitions();
        ApplyRootMotion();
        if (_poser.HasGoals)
        {
            InvalidatePose();
        }
    }

    /// <summary>Raises an event; false if a handler destroyed or disabled the animator.</summary>
    internal bool Raise(ClipEvent e)
    {
        try
        {
            EventRaised?.Invoke(e);
        }
        catch (Exception error)
        {
            Log.Error($"{this}, event '{e.Name}'", error);
        }

        return IsRunning;
    }

    /// <summary>Accumulates a clip's root motion.</summary>
    internal void AddRootMotion(Vector3 step, float angle)
    {
        _rootDelta += step * Size;
        _rootYaw += angle;
    }

    /// <summary>Evaluates the pose if it is stale.</summary>
    internal void EnsurePose()
    {
        if (!_isPoseStale && _posedFacing == Object.Rotation)
        {
            return;
        }

        if (IsRunning)
        {
            UpdateTransitions();
        }

        _isPoseStale = false;
        _isPaletteStale = true;
        _posedAt = Runtime.Clock.Frame;
        _posedFacing = Object.Rotation;
        _poser.Evaluate(Runtime.Animators.Blend, _movement.Lean, _movement.Lag / Size, _time, Object);
        _bones.Follow(_poser.Pose);
    }

    private void InvalidatePose()
    {
        _isPoseStale = true;
        _bones.MarkMoved();
    }

    /// <summary>Consumes triggers in order, then updates each layer's state.</summary>
    private void UpdateTransitions()
    {
        // An action's callbacks may read a bone, which asks for transitions again.
        if (_set is null || _isInTransition)
        {
            return;
        }

        _isInTransition = true;
        try
        {
            for (var i = 0; i < _fired.Count; i++)
            {
                if (_set.Find(_fired[i].Trigger) is { } variants)
                {
                    PlayAction(variants[GetInt(variants.Parameter)], _fired[i].At);
                }
            }

            _fired.Clear();
            _whole.UpdateTransitions(_set.Stances, Now);
            _upper.UpdateTransitions(_set.Stances, Now);
        }
        finally
        {
            _isInTransition = false;
        }
    }

    private void PlayAction(AnimatorAction? action, double firedAt)
    {
        if (action is { Mask: BodyMask.Upper })
        {
            _upper.Play(action, firedAt);
            return;
        }

        _upper.Stop();
        if (action is null)
        {
            _whole.Stop();
        }
        else
        {
            _whole.Play(action, firedAt);
        }
    }

    private void UpdateLocalVelocity(float seconds)
    {
        // The parameter is for stances: a gait that a trigger plays always follows the movement.
        var isTriggered = _whole is { IsGait: true, Action: not null };
        var wish = !isTriggered && _set?.SpeedParameter is { } parameter ? GetFloat(parameter) : 1f;
        var pace = MathF.Abs(wish) < 0.01f ? Vector2.Zero : _movement.LocalVelocity / Size;
        if (!WantsToMove && _whole.IsGait && pace.Length() > SuddenPace)
        {
            LocalVelocity = pace;
            _momentum.BeginTransition(SecondsToSuddenPace);
        }

        WantsToMove = pace.LengthSquared() > 0.25f;

        // Follow acceleration faster than braking, or the feet slide at the start.
        var haste = pace.LengthSquared() > LocalVelocity.LengthSquared() ? 60f : 14f;
        LocalVelocity = Vector2.Lerp(LocalVelocity, pace, 1f - MathF.Exp(-seconds * haste));
    }

    private void BrakeIfStopped()
    {
        var hasStopped = !WantsToMove && _movement.LocalVelocity.Length() < BrakingLoss * Size;
        if (_set?.StopAction is { } brake && _whole.IsGait && hasStopped && _movement.SpeedLoss > BrakingLoss * Size)
        {
            _whole.Play(brake, Now);
        }
    }

    private void ApplyRootMotion()
    {
        var rotation = Maths.Euler(0f, _rootYaw, 0f);
        RootDelta = Vector3.Transform(_rootDelta, Object.Rotation);
        RootRotation = Object.Rotation * rotation;
        if (AppliesRootMotion && (_rootDelta != Vector3.Zero || _rootYaw != 0f))
        {
            Object.LocalPosition += Vector3.Transform(_rootDelta, Object.LocalRotation);
            Object.LocalRotation *= rotation;
        }

        _rootDelta = default;
        _rootYaw = 0f;
    }
}
