using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Controls;

namespace Skyline.Content.Ui.Kit;

/// <summary>Gives the control on its object the focus whenever it appears.</summary>
public sealed class FocusWhenShown : Component
{
    protected override void OnEnabled() => Object.Require<Control>().Focus();
}
