using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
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
    }

    public void Dispose() => _subscriptions.Dispose();

    private void ShowMessage(WalkieTalkieMessageSignal signal) =>
        _viewModel.ShowMessage.Execute(new MessageDetails(signal.Author, signal.Message, signal.Duration));
}
