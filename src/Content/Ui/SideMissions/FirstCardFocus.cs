using Skyline.Engine.Core;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Controls;

namespace Skyline.Content.Ui.SideMissions;

/// <summary>Takes the focus only while nothing has it, so that the first of several cards gets it.</summary>
internal sealed class FirstCardFocus : Component
{
    protected override void OnFrame()
    {
        if (Runtime.Ui.Focus is null)
        {
            Object.Require<Control>().Focus();
        }
    }
}
