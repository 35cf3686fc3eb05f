using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Units.Detection;
using Skyline.Units.Player;
using Skyline.Utilities;

namespace Skyline.World.Interaction;

/// <summary>Makes a unit somebody to talk to. A mission phase configures it and switches it on.</summary>
public sealed class UnitInteractionController : UnitComponent, IInteractableObject, IDisposable
{
    private readonly InteractionRun _idle = new();
    private readonly InteractionRun _interaction = new();
    private SignalBus _signalBus = null!;
    private Container _container = null!;
    private PlayerPresence _presence = null!;
    private UnitInteractionConfiguration? _configuration;
    private bool _disabledIdleActions;

    /// <summary>The interaction area; whoever sets up the interaction gives it its radius.</summary>
    public required ITriggerCollisionDetector Detector { get; init; }

    public required SceneObject IndicatorAnchor { get; init; }

    public bool CanInteractDuringActiveMission => true;

    public string Name { get; set; } = "";

    public InteractionMethod InteractionMethod => InteractionMethod.Talk;

    public bool IsInteractable => Detector.IsActive;

    public Vector3 Position => Object.Position;

    public Vector3 Forward => Object.Forward;

    /// <summary>Adds the component with its indicator anchor and its area, which starts switched off.</summary>
    public static void AddTo(SceneObject unit, Vector3 indicatorViewOffset)
    {
        var area = new SceneObject("UnitInteractionController_CollisionDetector", unit) { IsActive = false };
        var detector = area.Add<TriggerCollisionDetector>();
        detector.Initialize();
        unit.Add(new UnitInteractionController
        {
            Detector = detector.SetLayer(UnitUtils.InteractionLayer),
            IndicatorAnchor = new SceneObject("InteractionIndicatorViewAnchor", unit) { LocalPosition = indicatorViewOffset },
        });
    }

    [Inject]
    public void Construct(SignalBus signalBus, Container container, IPlayerProvider playerProvider)
    {
        _signalBus = signalBus;
        _container = container;
        _presence = new PlayerPresence(this, signalBus, playerProvider);
        Detector.OnCollisionEnter += _presence.Enter;
        Detector.OnCollisionExit += _presence.Exit;
    }

    public void SetConfiguration(UnitInteractionConfiguration configuration)
    {
        _configuration = configuration;
        configuration.Initialize(_container, Unit);
    }

    public void SetInteractionState(bool isInteractable)
    {
        if (!isInteractable)
        {
            StopIdle();
            StopInteraction();
            _presence.Leave();
        }

        Detector.IsActive = isInteractable;
        _signalBus.Fire(new InteractableObjectStateChangedSignal(this, isInteractable));
    }

    public Task StartIdle() =>
        _disabledIdleActions ? Task.CompletedTask : _idle.PlayActions(AssertUtils.Required(_configuration).IdleActions, loop: true);

    public Task StartInteraction()
    {
        var actions = AssertUtils.Required(_configuration).StartActions;
        StopIdle();
        return _interaction.PlayActions(actions, loop: false);
    }

    /// <summary>Stops the idle loop for good.</summary>
    public void DisableIdleActions()
    {
        _disabledIdleActions = true;
        StopIdle();
    }

    public void StopIdle() => _idle.Cancel();

    public void StopInteraction() => _interaction.Cancel();

    public void SetPositionAndRotation(Vector3 position, Quaternion rotation) => Object.SetPositionAndRotation(position, rotation);

    public void Dispose()
    {
        _disabledIdleActions = true;
        _idle.Dispose();
        _interaction.Dispose();
        _presence.Dispose();
    }

    protected override void OnDisabled() => _presence.Leave();

    protected override void OnDestroyed() => Dispose();
}
