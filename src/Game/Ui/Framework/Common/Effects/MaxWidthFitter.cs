/*
 * Checks the layout group's preferred width each frame and either lets the content fitter size the
 * element or pins it. With MaxWidth 300, content of 280 or 300 is fitted, and content of 340 gets
 * 300.
 */
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Layout;

namespace Skyline.Ui.Framework.Common.Effects;

/// <summary>Lets an element grow with its content up to a certain width.</summary>
public sealed class MaxWidthFitter : Component
{
    private Element _element = null!;
    private ContentFitter _fitter = null!;
    private LayoutGroup _group = null!;

    public required float MaxWidth { get; init; }

    protected override void OnEnabled()
    {
        _element = Object.Require<Element>();
        _fitter = Object.Require<ContentFitter>();
        _group = Object.Require<LayoutGroup>();
    }

    protected override void OnFrame()
    {
        _fitter.FitsWidth = _group.PreferredSize.X <= MaxWidth;
        if (!_fitter.FitsWidth)
        {
            _element.SetWidth(MaxWidth);
        }
    }
}
