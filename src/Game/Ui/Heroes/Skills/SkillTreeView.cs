/*
 * Builds the nodes and links of a skill tree and switches its details panel on and off.
 * UpdateSkillTree makes it discard the old elements, place new ones with SkillTreeLayout and link
 * parents to children. The show and hide commands both lead to ShowDetails, which toggles the
 * surrounding objects, then changes the panel directly or through the optional animation, and
 * finally moves the focus.
 */
using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Heroes.Skills;

/// <summary>Draws a skill tree as linked nodes, and opens the details of the one that is pressed.</summary>
public sealed class SkillTreeView : ComponentViewBase<SkillTreeViewModel>
{
    /// <summary>Parent of the nodes; the tree is fitted into its size.</summary>
    public required Element Root { get; init; }

    /// <summary>Parent of the links, in the same place as <see cref="Root"/>.</summary>
    public required Element LinksRoot { get; init; }

    public required SkillDetailsView SkillDetails { get; init; }

    public required ITemplate<Graphic> SkillLink { get; init; }

    public float LinkWidth { get; init; } = 10f;

    /// <summary>Shown with the details.</summary>
    public required IReadOnlyList<SceneObject> EnableOnShow { get; init; }

    /// <summary>Hidden while the details are shown.</summary>
    public IReadOnlyList<SceneObject> DisableOnShow { get; init; } = [];

    public SkillsAnimatedView? SkillsAnimatedView { get; init; }

    /// <summary>These close the details.</summary>
    public required IReadOnlyList<Button> BackButtons { get; init; }

    protected override void OnBind()
    {
        SkillDetails.Bind(ViewModel.SkillDetailsViewModel);
        ViewModel.UpdateSkillTree.AddListener(_ => Create());
        ViewModel.ShowSkillDetails.AddListener(() => ShowDetails(true));
        ViewModel.HideSkillDetails.AddListener(() => ShowDetails(false));
        foreach (var button in BackButtons)
        {
            button.Clicked += ViewModel.HideSkillDetails.Execute;
        }

        // The panel is visible while the animation runs in either direction. Its final state is
        // applied on completion, so a closing panel stays on screen until then.
        SkillsAnimatedView?.OnAnimationStart += _ => SetDetailsVisible(true);
        SkillsAnimatedView?.OnAnimationComplete += SetDetailsVisible;
    }

    private void Create()
    {
        // Copied to an array first, so that destroying elements can't disturb the enumeration of
        // the children.
        foreach (var element in Root.Object.Children.Concat(LinksRoot.Object.Children).ToArray())
        {
            element.Destroy();
        }

        var layout = new SkillTreeLayout(ViewModel.Skills, Root.SizeDelta);
        foreach (var node in ViewModel.Nodes)
        {
            ComponentFactory.Build(node, Root.Object, useDi: true);
            // Building binds the SkillView, which stores itself in node.View, so the value is set
            // from here on.
            node.View.Value!.Object.Require<Element>().AnchoredPosition = layout.GetPosition(node);
            node.View.Value.Object.LocalScale = new Vector3(layout.NodeScale);
        }

        // A second pass, because a link needs the views of both its ends and children lie in a
        // later tier than their parent.
        foreach (var (index, tier) in ViewModel.Skills.Index())
        {
            foreach (var node in tier)
            {
                foreach (var child in layout.GetChildren(node, index))
                {
                    CreateLink(node.View.Value!, child.View.Value!, layout.GetPosition(node), layout.GetPosition(child));
                }
            }
        }
    }

    private void CreateLink(SkillView parent, SkillView child, Vector2 from, Vector2 to)
    {
        var link = Runtime.Scenes.Instantiate(SkillLink, parent: LinksRoot.Object, inject: false);
        // The link is a bar that starts at the parent, is as long as the distance and is turned
        // towards the child. From (0, 100) to (100, 0) the offset is (100, -100), which gives a
        // length of about 141 and an angle of -45 degrees.
        var offset = to - from;
        link.Element.Pivot = AnchorPoint.Left;
        link.Element.AnchoredPosition = from;
        link.Element.SizeDelta = new Vector2(offset.Length(), LinkWidth);
        link.Object.LocalRotation = Maths.Euler(0f, 0f, float.RadiansToDegrees(MathF.Atan2(offset.Y, offset.X)));
        parent.AddSkillLink(link);
        // The first link wins: with several children or parents, navigation goes to the one linked
        // first.
        parent.Button.NeighbourBelow ??= child.Object;
        child.Button.NeighbourAbove ??= parent.Object;
    }

    private void ShowDetails(bool show)
    {
        foreach (var element in EnableOnShow)
        {
            element.IsActive = show;
        }

        foreach (var element in DisableOnShow)
        {
            element.IsActive = !show;
        }

        if (SkillsAnimatedView is { } animation)
        {
            animation.PlayAnimation(show);
        }
        else
        {
            SetDetailsVisible(show);
        }

        // Comes after the panel was switched, since the unlock button takes the focus only if it
        // is running. Otherwise the focus goes to the selected node, if there is one that still
        // exists.
        var node = ViewModel.SkillDetailsViewModel.SkillView.Value;
        (show && SkillDetails.UnlockButton.IsRunning ? SkillDetails.UnlockButton : node.Exists() ? node.Button : null)?.Focus();
    }

    private void SetDetailsVisible(bool isVisible)
    {
        SkillDetails.SetActive(isVisible);
        (isVisible ? ViewModel.SkillDetailsViewModel.MakeVisible : ViewModel.SkillDetailsViewModel.MakeInvisible).Execute();
    }
}
