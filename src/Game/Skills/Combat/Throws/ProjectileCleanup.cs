using Skyline.Combat.Projectiles;
using Skyline.Combat.Weapons;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Scenes;
using Skyline.Missions.Flow;

namespace Skyline.Skills.Combat.Throws;

/// <summary>Removes what a mission's fighters have thrown, shot or dropped, so that no cutscene, next try or mission shows it.</summary>
public sealed class ProjectileCleanup(SignalBus signalBus, Runtime runtime) : IInitialize, IDisposable
{
    private readonly DisposableGroup _subscriptions = new();

    public void Initialize() => signalBus.Subscribe<CampaignMissionClearedSignal>(Remove).AddTo(_subscriptions);

    public void Dispose() => _subscriptions.Dispose();

    public void Remove()
    {
        // Whoever still holds one throws it himself.
        runtime.Scenes.FindAll<AbstractThrowableContainer>().FindAll(static thing => thing.Object.Parent is null).ForEach(Destroy);
        runtime.Scenes.FindAll<PoisonField>().ForEach(Destroy);
        runtime.Scenes.FindAll<WeaponController>().FindAll(static weapon => !weapon.IsEquipped).ForEach(Destroy);
        runtime.Scenes.FindAll<Projectile>().ForEach(static projectile => projectile.ForceStopMovement());
    }

    private static void Destroy(Component thing) => thing.Object.Destroy();
}
