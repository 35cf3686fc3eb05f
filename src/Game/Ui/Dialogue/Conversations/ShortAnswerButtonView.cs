using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Ui.Dialogue.Conversations;

/// <summary>The parts of an answer button.</summary>
public sealed record ShortAnswerButtonView(Button Button, Image Icon, Label Label);
