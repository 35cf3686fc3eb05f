using Skyline.Engine.Ui;

namespace Skyline.Ui.Dialogue.Conversations;

/// <summary>What an answer button shows.</summary>
public sealed record ConversationResponseShortAnswerData(Sprite Icon, string Message);
