using Skyline.Combat.Damage;
using Skyline.Content.Enemies.Bosses.Shared;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Services.Audio;
using Skyline.Units;

namespace Skyline.Content.Missions.Props;

/// <summary>Makes a still go out and fall over when it is struck.</summary>
internal sealed class LooseStill : Component, IDamagable
{
    /// <summary>Half as thick as a still.</summary>
    public const float Radius = 0.95f;

    public event Action? Fallen;

    public bool HasFallen { get; private set; }

    public void TakeHit(DamageObject damageObject) => Fall();

    public void Fall()
    {
        if (HasFallen)
        {
            return;
        }

        HasFallen = true;
        MissionProps.PutOut(Object);
        Object.Add(new Toppling(Radius));
        GlobalAudioPlayer.PlaySFXAtPosition(BossSounds.SteamBlast.Key, Object.Position);
        Fallen?.Invoke();
    }

    public void BoilOver()
    {
        var fog = Object.GetInChildren<ParticleEffect>()!;
        fog.EmissionScale = 4f;
        fog.StartSize = 1.6f;
        GlobalAudioPlayer.PlaySFXAtPosition(BossSounds.SteamBlast.Key, Object.Position);
    }

    protected override void OnStarted() => Object.Layer = Runtime.Physics.Layers[WorldLayers.DestroyableObject];
}
