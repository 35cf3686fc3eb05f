/*
 * Opens the conversation screen and holds the caller's task until the screen hides. The id is set
 * before showing, because the screen learns through IConversationProvider what to play. A listener
 * on Hide sets a local flag, which the task pump waits for.
 */
using Skyline.Engine.Core.Tasks;
using Skyline.Ui.Dialogue.Conversations;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Guidance.Conversations;

/// <inheritdoc cref="IConversationService"/>
public sealed class ConversationService(IUINavigator uiNavigator, IWindowProvider windowProvider, TaskPump tasks)
    : IConversationService, IConversationProvider
{
    public ConversationId CurrentConversationId { get; private set; } = new("");

    public async Task ShowConversation(ConversationId conversationId)
    {
        CurrentConversationId = conversationId;
        var screen = windowProvider.GetScreen<ConversationScreenViewModel>();
        var isHidden = false;

        // Before showing: a conversation without lines is over when Show returns.
        screen.Hide.AddListener(CompleteConversation);
        try
        {
            uiNavigator.Show(screen);
            await tasks.Until(() => isHidden);
        }
        finally
        {
            // Runs even if showing or waiting fails, so that no listener of an old conversation
            // stays on the screen.
            screen.Hide.RemoveListener(CompleteConversation);
        }

        void CompleteConversation(Action? onComplete) => isHidden = true;
    }
}
