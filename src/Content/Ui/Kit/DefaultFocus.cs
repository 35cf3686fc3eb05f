using Skyline.Engine.Core;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Controls;

namespace Skyline.Content.Ui.Kit;

/// <summary>Takes the keys' focus when its control appears, and whenever the focused control has gone.</summary>
public sealed class DefaultFocus : Component
{
    private Control _control = null!;

    protected override void OnCreated() => _control = Object.Require<Control>();

    protected override void OnEnabled() => _control.Focus();

    protected override void OnFrame()
    {
        if (Runtime.Ui.Focus is null)
        {
            _control.Focus();
        }
    }
}
