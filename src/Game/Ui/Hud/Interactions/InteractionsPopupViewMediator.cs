using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Core.Tasks;
using Skyline.Ui.Framework.Windows;
using Skyline.Units.Player;
using Skyline.Units.States;
using Skyline.World.Interaction;

namespace Skyline.Ui.Hud.Interactions;

/// <summary>Offers the object whose zone the player is in, and runs its interaction when the button is pressed.</summary>
public sealed class InteractionsPopupViewMediator(
    IWindowProvider windowProvider, SignalBus signalBus, TaskPump tasks, IPlayerProvider playerProvider) : IInitialize, IDisposable
{
    private const string TalkLabel = "Talk";
    private const string UseLabel = "Use";

    private readonly DisposableGroup _subscriptions = new();
    private InteractionsPopupViewModel _viewModel = null!;
    private IInteractableObject? _current;
    private bool _isInteracting;

    public void Initialize()
    {
        _viewModel = windowProvider.GetPopup<InteractionsPopupViewModel>(asSingle: true);
        _viewModel.TryShow.AddListener(_viewModel.Show.Execute);
        _viewModel.InteractionClick.AddListener(OnInteractionClicked);
        signalBus.Subscribe<UnitEnterToInteractionZoneSignal>(OnUnitEnterToInteractionSignal).AddTo(_subscriptions);
        signalBus.Subscribe<UnitLeaveInteractionZoneSignal>(OnUnitLeaveInteractionSignal).AddTo(_subscriptions);
        signalBus.Subscribe<InteractableObjectStateChangedSignal>(UpdateButton).AddTo(_subscriptions);
        UpdateButton();
    }

    public void Dispose()
    {
        _subscriptions.Dispose();
    }

    private static string GetInteractionLabel(IInteractableObject interactable) => interactable.InteractionMethod switch
    {
        InteractionMethod.Talk => TalkLabel,
        InteractionMethod.Use => UseLabel,
        var other => throw new ArgumentOutOfRangeException(nameof(interactable), other, null),
    };

    private void OnUnitEnterToInteractionSignal(UnitEnterToInteractionZoneSignal signal)
    {
        _current = signal.InteractableObject;
        _viewModel.InteractionButtonLabel.Value = GetInteractionLabel(_current);
        UpdateButton();
    }

    private void OnUnitLeaveInteractionSignal()
    {
        _current = null;
        UpdateButton();
    }

    private void UpdateButton() => _viewModel.SetActiveButton.Execute(!_isInteracting && _current is { IsInteractable: true });

    /// <summary>The button stays for a while after a mission has taken the hero out of the player's hands.</summary>
    private void OnInteractionClicked()
    {
        if (_current is { } interactable && !_isInteracting
            && playerProvider.IsHeroUp() && playerProvider.Player!.State.Control == UnitControl.Player)
        {
            tasks.Run(Interact(interactable), $"The interaction with {interactable.Name}");
        }
    }

    private async Task Interact(IInteractableObject interactable)
    {
        _isInteracting = true;
        UpdateButton();
        try
        {
            signalBus.Fire(new InteractionWithObjectSignal(interactable, InteractionState.Begin));
            await interactable.StartInteraction();
            signalBus.Fire(new InteractionWithObjectSignal(interactable, InteractionState.Complete));
        }
        finally
        {
            _isInteracting = false;
            UpdateButton();
        }

        await interactable.StartIdle();
    }
}
