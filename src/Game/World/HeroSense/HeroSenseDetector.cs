/*
 * Collects sensed objects as they enter and leave the hero's trigger. The first chest lights the
 * button and, after a delay, makes it pulse; OnFrame puts it out when no active chest remains.
 * HighlightObjectsOfInterest starts a scan: it stops the pulse, starts the sensor and, once the
 * scan's duration has passed, highlights chests and signals enemies or an encounter.
 */
using System.Collections;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Physics;
using Skyline.Missions.Flow;
using Skyline.Services.Reporting;
using Skyline.Ui.Hud;
using Skyline.Units;
using Skyline.Units.Events;
using Skyline.Utilities.Coroutines;

namespace Skyline.World.HeroSense;

/// <summary>Keeps track of the chests and enemies around the hero, drives the HUD's button and runs the scan.</summary>
public sealed class HeroSenseDetector(HeroSenseDetectorConfig settings, SensorDetector sensor) : UnitComponent
{
    private readonly HeroSenseItemsStorage _storage = new();
    private readonly CoroutineContainer _highlightDelay = new();
    /// <summary>
    /// Kept apart from the scan's runner, since StopPulse cancels this one just before a scan
    /// starts.
    /// </summary>
    private readonly CoroutineContainer _pulseDelay = new();
    private SignalBus _signalBus = null!;

    /// <summary>Whether an unopened chest is within reach.</summary>
    public bool IsHighlightedButtonActive { get; private set; }

    public bool IsButtonPulsing { get; private set; }

    [Inject]
    public void Construct(SignalBus signalBus) => _signalBus = signalBus;

    public void HighlightObjectsOfInterest()
    {
        // HasEnemy does not look at IsActive, so inactive enemies have to go before it is reported
        // and the items are copied.
        _storage.RemoveInactiveItems();
        Analytics.HeroSenseUsed(_storage.HasEnemy, IsHighlightedButtonActive);
        StopPulse();
        // The spread makes a copy, so objects that come or go during the wait do not change which
        // chests this scan highlights.
        _highlightDelay.Start(Highlight([.. _storage.Items]));
        sensor.StartSensor();
    }

    protected override void OnTriggerEntered(Collider other)
    {
        if (other.Object.Get<IHeroSenseObject>() is not { } item)
        {
            return;
        }

        _storage.Add(item);
        // Further chests do not restart the delay: with a LocatorDelay of 5, a second chest at 3
        // seconds leaves the pulse due at 5.
        if (!IsHighlightedButtonActive && item.ObjectType == HeroSenseObjectType.LootBox)
        {
            IsHighlightedButtonActive = true;
            Respond(HighlightType.OnHighlightIcon);
            _pulseDelay.Start(CoroutineExtention.WaitAndStart(settings.LocatorDelay, StartPulse));
        }
    }

    protected override void OnTriggerExited(Collider other)
    {
        if (other.Object.Get<IHeroSenseObject>() is { } item)
        {
            _storage.Remove(item);
        }
    }

    protected override void OnFrame()
    {
        // Checked each frame because a chest can turn inactive without leaving the trigger.
        // Leaving is noticed here too, as the exit handler only removes the item.
        if (IsHighlightedButtonActive && !_storage.HasActiveLootBox)
        {
            StopPulse();
            IsHighlightedButtonActive = false;
            Respond(HighlightType.OffHighlightIcon);
        }
    }

    protected override void OnDisabled()
    {
        // Cancels both waits, so no highlight or pulse begins while the component is disabled.
        _highlightDelay.Stop();
        _pulseDelay.Stop();
    }

    private IEnumerator Highlight(IHeroSenseObject[] sensed)
    {
        yield return Wait.Seconds(settings.Duration);
        // Activity is tested again, as a chest may have become inactive during the wait. Enemies
        // are left to the signal below.
        foreach (var item in sensed.Where(static item => item is { ObjectType: HeroSenseObjectType.LootBox, IsActive: true }))
        {
            item.HighlightOn();
        }

        // Looks at the present storage, so an enemy who arrived during the wait counts. The
        // encounter depends on the copy instead: if the scan began with only a chest and no enemy
        // has come, neither signal is fired.
        if (_storage.HasEnemy)
        {
            _signalBus.Fire(new ActivateEnemiesIndicatorSignal());
        }
        else if (sensed.Length == 0)
        {
            _signalBus.Fire(new ForceSpawnEncounterSignal());
        }

        // Fired last, whatever was found.
        _signalBus.Fire(new ScannerEffectEndedSignal());
    }

    private void StartPulse()
    {
        IsButtonPulsing = true;
        Respond(HighlightType.PlayHighlightedAnimation);
    }

    private void StopPulse()
    {
        // Also cancels a pulse that is still waiting to start; the HUD hears of a stop only if the
        // pulse had begun.
        _pulseDelay.Stop();
        if (IsButtonPulsing)
        {
            IsButtonPulsing = false;
            Respond(HighlightType.StopHighlightedAnimation);
        }
    }

    private void Respond(HighlightType response) => Unit.Events.Fire(new HighlightLaunchResponseSignal(response));
}
