using Skyline.Engine.Core;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Controls;
using Skyline.Ui.SideMissions;

namespace Skyline.Content.Ui.SideMissions;

/// <summary>Takes the focus only while no card has it, so that the first of several gets it.</summary>
internal sealed class FirstCardFocus : Component
{
    protected override void OnFrame()
    {
        if (Runtime.Ui.Focus?.Object.GetInParents<SideMissionSelectionView>() is null)
        {
            Object.Require<Control>().Focus();
        }
    }
}
