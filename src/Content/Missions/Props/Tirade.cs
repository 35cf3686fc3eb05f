using Skyline.Combat.Damage;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Services.Audio;
using Skyline.Units;

namespace Skyline.Content.Missions.Props;

/// <summary>What a loudspeaker has to say until it is struck or switched off. Its horns then hang.</summary>
internal sealed class Tirade(IReadOnlyList<SceneObject> horns) : Component, IDamagable
{
    private const float Interval = 2.2f;
    private const float Droop = 62f;
    private const float DegreesPerSecond = 150f;

    private double _next;
    private float _droop;

    public event Action? Silenced;

    public bool IsShouting { get; private set; } = true;

    public void TakeHit(DamageObject damageObject) => FallSilent();

    public void FallSilent()
    {
        if (!IsShouting)
        {
            return;
        }

        IsShouting = false;
        MissionProps.PutOut(Object);
        GlobalAudioPlayer.PlaySFXAtPosition(TiradeSounds.TollLastGasp.Key, Object.Position);
        Silenced?.Invoke();
    }

    protected override void OnStarted() => Object.Layer = Runtime.Physics.Layers[WorldLayers.DestroyableObject];

    protected override void OnFrame()
    {
        if (!IsShouting)
        {
            Hang();
        }
        else if (Runtime.Clock.GameTime >= _next)
        {
            _next = Runtime.Clock.GameTime + Interval;
            GlobalAudioPlayer.PlaySFXAtPosition(TiradeSounds.TollSlogan.Key, Object.Position);
        }
    }

    private void Hang()
    {
        var before = _droop;
        _droop = Maths.MoveTowards(_droop, Droop, DegreesPerSecond * Runtime.Clock.FrameTime);
        foreach (var horn in horns)
        {
            horn.LocalRotation *= Maths.Euler(_droop - before, 0f, 0f);
        }

        IsEnabled = _droop < Droop;
    }
}
