using Skyline.Engine.Ui.Controls;

namespace Skyline.Utilities.Scrolling;

/// <summary>An element that is clicked through the first button in it.</summary>
public abstract class ScrollElementButtonController : IElement
{
    public override void Init(object data) => Object.GetInChildren<Button>()?.Clicked += Click;
}
