using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Dialogue.Conversations;

/// <summary>The screen that plays a conversation line by line.</summary>
public sealed class ConversationScreenViewModel : ScreenViewModelBase
{
    public IReactiveProperty<float> WaitingTime { get; } = new ReactiveProperty<float>();

    public IReactiveProperty<float> TypingDelay { get; } = new ReactiveProperty<float>();

    [CommandBinding("HideAnswerButtons")]
    public IActionCommand HideAnswerButtons { get; } = new ActionCommand();

    [CommandBinding("HideDialog")]
    public IActionCommand HideDialog { get; } = new ActionCommand();

    public IActionCommand RequestNextAction { get; } = new ActionCommand();

    public INotifyCommand<int> ClickShortAnswerButton { get; } = new NotifyCommand<int>();

    [CommandBinding("SetShortAnswer")]
    public INotifyCommand<(ConversationResponseShortAnswerData Data, int Index)> SetShortAnswer { get; } =
        new NotifyCommand<(ConversationResponseShortAnswerData, int)>();

    [CommandBinding("ShowDialog")]
    public INotifyCommand<ConversationResponseData> ShowDialog { get; } = new NotifyCommand<ConversationResponseData>();
}
