using Skyline.Combat.Damage;
using Skyline.Content.Enemies.Bosses.Shared;
using Skyline.Engine.Scenes;
using Skyline.Services.Audio;
using Skyline.Units;

namespace Skyline.Content.Missions.Props;

/// <summary>Makes a still go out and fall over when it is struck.</summary>
internal sealed class LooseStill(Action onFall) : Component, IDamagable
{
    /// <summary>Half as thick as a still.</summary>
    public const float Radius = 0.95f;

    private bool _hasFallen;

    public void TakeHit(DamageObject damageObject) => Fall();

    public void Fall()
    {
        if (_hasFallen)
        {
            return;
        }

        _hasFallen = true;
        MissionProps.PutOut(Object);
        Object.Add(new Toppling(Radius));
        GlobalAudioPlayer.PlaySFXAtPosition(BossSounds.SteamBlast.Key, Object.Position);
        onFall();
    }

    protected override void OnStarted() => Object.Layer = Runtime.Physics.Layers[WorldLayers.DestroyableObject];
}
