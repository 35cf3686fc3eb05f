namespace Skyline.Ui.Dialogue.Conversations;

/// <summary>A spoken line with its speaker's name.</summary>
public sealed record ConversationResponseData(string UnitName, string UnitMessage, bool FlipIcon, bool IsPlayer);
