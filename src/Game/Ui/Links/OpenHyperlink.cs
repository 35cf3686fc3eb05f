using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Ui.Links;

/// <summary>Opens the link that is clicked in its object's text. A link tag's id is its web address.</summary>
public sealed class OpenHyperlink : Control
{
    private Label _text = null!;
    private string? _releasedLink;

    public OpenHyperlink() => IsFocusable = false;

    protected override void OnCreated()
    {
        _text = Object.Require<Label>();
        _text.IsHitTestable = true;
    }

    protected override void OnReleased(Pointer? pointer) => _releasedLink = pointer is null ? null : _text.LinkAt(pointer.Position);

    protected override void OnClicked()
    {
        if (_releasedLink is not null)
        {
            Runtime.OpenUrl(_releasedLink);
        }
    }
}
