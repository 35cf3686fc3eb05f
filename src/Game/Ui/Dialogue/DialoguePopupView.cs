using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Dialogue;

/// <summary>Shows the speaker's name in colour, followed by the message.</summary>
public sealed class DialoguePopupView : PopupViewBase<DialoguePopupViewModel>
{
    private MessageDetails? _message;

    public required Label MessageText { get; init; }

    public required Color AuthorColor { get; init; }

    public required TimedPanel Panel { get; init; }

    /// <summary>The language may have changed while other windows hid this one.</summary>
    protected override void OnEnabled() => Write();

    protected override void OnBind()
    {
        ViewModel.ShowMessage.AddListener(ShowMessage);
        ViewModel.HideMessage.AddListener(Panel.Hide);
    }

    protected override void OnDisposed()
    {
        ViewModel?.ShowMessage.RemoveListener(ShowMessage);
        ViewModel?.HideMessage.RemoveListener(Panel.Hide);
    }

    private static int ToByte(float channel) => (int)MathF.Round(channel * byte.MaxValue);

    private void ShowMessage(MessageDetails details)
    {
        _message = details;
        Write();
        Panel.ShowFor(details.Duration);
    }

    private void Write()
    {
        if (_message is { } message)
        {
            var color = $"{ToByte(AuthorColor.R):X2}{ToByte(AuthorColor.G):X2}{ToByte(AuthorColor.B):X2}{ToByte(AuthorColor.A):X2}";
            MessageText.Text = $"<color=#{color}>{message.Author?.Value}</color>: {message.Message.Value}";
        }
    }
}
