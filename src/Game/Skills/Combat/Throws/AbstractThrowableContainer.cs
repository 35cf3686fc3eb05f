using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Services.Audio;
using Skyline.Units;
using Skyline.Utilities.Pools;
using Skyline.Utilities.Randomness;

namespace Skyline.Skills.Combat.Throws;

/// <summary>An object that is held, thrown, and breaks once: at its first contact or at the end of its flight.</summary>
public abstract class AbstractThrowableContainer : Component
{
    /// <summary>Degrees per second around each axis.</summary>
    private const float MaxSpin = 600f;

    private float _timeScale;
    private Vector3 _torque;

    /// <summary>The layers whose contact breaks it.</summary>
    public LayerMask TriggerLayers { get; init; }

    public SoundKey? BreakSound { get; init; }

    /// <summary>Pool key of the effect shown where it breaks.</summary>
    public string SpawnEffect { get; init; } = "";

    public bool IsBreak { get; private set; }

    protected AbstractThrowSkillModel Settings { get; private set; } = null!;

    /// <summary>The thrower.</summary>
    protected IUnit Receiver { get; private set; } = null!;

    private Collider Collider => field ??= Object.Require<Collider>();

    private ThrowController Thrower => field ??= Object.Require<ThrowController>();

    public void Init(AbstractThrowSkillModel settings, IUnit receiver, float startDistance)
    {
        Settings = settings;
        Receiver = receiver;
        _timeScale = startDistance / settings.OptimalThrowDistance;
    }

    public void Throw(Vector3 point)
    {
        var random = RandomServiceProvider.GetDefault();
        _torque = new Vector3(random.Value(), random.Value(), random.Value()) * MaxSpin;
        Collider.IsEnabled = true;
        Thrower.Throw(Settings.HeightCurve, Settings.FlyDuration * _timeScale, Settings.MaxHeight, point, calculateStartLerp: true, Break);
    }

    protected abstract void BreakContainer(Vector3 position);

    protected override void OnCreated() => Collider.IsEnabled = false;

    protected override void OnLateFrame()
    {
        if (Thrower.IsActive)
        {
            Object.LocalRotation *= Maths.Euler(_torque * Runtime.Clock.FrameTime);
        }
    }

    protected override void OnTriggerEntered(Collider other)
    {
        if (!Settings.DisableCollisionsDetect && TriggerLayers.Contains(other.Object.Layer))
        {
            Break();
        }
    }

    private void Break()
    {
        if (IsBreak)
        {
            return;
        }

        IsBreak = true;
        var position = Object.Position;
        GlobalAudioPlayer.PlaySFXAtPosition(BreakSound, position);
        PoolsManager.Instance?.RetrieveElement<ProgressivePoolObject>(SpawnEffect)?.Object.Position = position;
        BreakContainer(position);
        Object.Destroy();
    }
}
