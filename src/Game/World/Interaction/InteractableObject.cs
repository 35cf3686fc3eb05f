using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Units.Player;

namespace Skyline.World.Interaction;

/// <summary>A quest giver or a thing that the player can talk to or use from within its trigger sphere.</summary>
public sealed class InteractableObject : Component, IInteractableObject, IDisposable
{
    private readonly InteractionRun _idle = new();
    private readonly InteractionRun _interaction = new();
    private SignalBus _signalBus = null!;
    private PlayerPresence _presence = null!;

    /// <summary>Whether the whole object is hidden while it is not interactable.</summary>
    public bool DisableWhenNonInteraction { get; init; }

    public bool CanInteractDuringActiveMission { get; init; }

    public InteractionMethod InteractionMethod { get; init; }

    public required SceneObject IndicatorAnchor { get; init; }

    public IReadOnlyList<IInteractionAction> StartActions { get; init; } = [];

    public IReadOnlyList<IInteractionAction> IdleActions { get; init; } = [];

    public string Name { get; set; } = "";

    public bool IsInteractable { get; private set; }

    public Vector3 Position => Object.Position;

    public Vector3 Forward => Object.Forward;

    /// <summary>Gives the object that is to carry this component its interaction zone.</summary>
    public static void AddZone(SceneObject root, float radius)
    {
        root.Layer = UnitUtils.InteractionLayer;
        root.Add(new PhysicsBody { IsKinematic = true });
        root.Add(new SphereCollider { IsTrigger = true, Radius = radius });
    }

    [Inject]
    public void Construct(SignalBus signalBus, Container container, IPlayerProvider playerProvider)
    {
        _signalBus = signalBus;
        _presence = new PlayerPresence(this, signalBus, playerProvider);
        foreach (var action in StartActions.Concat(IdleActions))
        {
            action.Initialize(container);
        }
    }

    public void SetInteractionState(bool isInteractable)
    {
        if (DisableWhenNonInteraction)
        {
            Object.IsActive = isInteractable;
        }

        IsInteractable = isInteractable;
        _signalBus.Fire(new InteractableObjectStateChangedSignal(this, isInteractable));
    }

    public Task StartInteraction()
    {
        _idle.Cancel();
        return _interaction.PlayActions(StartActions, loop: false);
    }

    public Task StartIdle() => IsAlive ? _idle.PlayActions(IdleActions, loop: true) : Task.CompletedTask;

    public void SetPositionAndRotation(Vector3 position, Quaternion rotation) => Object.SetPositionAndRotation(position, rotation);

    public void Dispose()
    {
        _idle.Dispose();
        _interaction.Dispose();
        _presence.Dispose();
    }

    protected override void OnTriggerEntered(Collider other) => _presence.Enter(other.Object);

    protected override void OnTriggerExited(Collider other) => _presence.Exit(other.Object);

    protected override void OnDisabled() => _presence.Leave();

    protected override void OnDestroyed() => Dispose();
}
