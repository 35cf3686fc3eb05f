using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Missions.Flow;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud;

namespace Skyline.Ui.Dialogue;

/// <summary>Passes radio messages on to their popup.</summary>
public sealed class DialoguePopupViewMediator(SignalBus signalBus, IWindowProvider windowProvider) : IInitialize, IDisposable
{
    private readonly DisposableGroup _subscriptions = new();
    private DialoguePopupViewModel _viewModel = null!;

    public void Initialize()
    {
        _viewModel = windowProvider.GetPopup<DialoguePopupViewModel>(asSingle: true);
        _viewModel.TryShow.AddListener(_viewModel.Show.Execute);
        signalBus.Subscribe<WalkieTalkieMessageSignal>(ShowMessage).AddTo(_subscriptions);
        signalBus.Subscribe<CampaignStateChangedSignal>(OnCampaignStateChanged).AddTo(_subscriptions);
    }

    public void Dispose() => _subscriptions.Dispose();

    /// <summary>What was said about one mission may be read after its end, but not in the next.</summary>
    private void OnCampaignStateChanged(CampaignStateChangedSignal signal)
    {
        if (signal.State == BattleLoopState.Started)
        {
            _viewModel.HideMessage.Execute();
        }
    }

    private void ShowMessage(WalkieTalkieMessageSignal signal) =>
        _viewModel.ShowMessage.Execute(new MessageDetails(signal.Author, signal.Message, signal.Duration));
}
