using Skyline.Engine.Core;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Controls;

namespace Skyline.Content.Ui.Kit;

/// <summary>Shows an object only while the control on its own object has the keys' focus.</summary>
internal sealed class FocusMark : Component
{
    private Control _control = null!;

    public required SceneObject Mark { get; init; }

    protected override void OnCreated() => _control = Object.Require<Control>();

    protected override void OnLateFrame() => Mark.IsActive = Runtime.Ui.Focus == _control;
}
