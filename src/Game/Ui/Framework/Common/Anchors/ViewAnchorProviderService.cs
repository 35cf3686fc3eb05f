using Skyline.Engine.Ui;
using Skyline.Metagame.Core.Resources;

namespace Skyline.Ui.Framework.Common.Anchors;

/// <inheritdoc cref="IViewAnchorProviderService"/>
public sealed class ViewAnchorProviderService : IViewAnchorProviderService
{
    private readonly List<(IResource Resource, List<Element> Anchors)> _anchors = [];

    public Element? Get(IResource resource) => AnchorsOf(resource).LastOrDefault();

    public void Add(IResource resource, Element anchor) => AnchorsOf(resource).Add(anchor);

    public void Remove(IResource resource, Element anchor) => AnchorsOf(resource).Remove(anchor);

    private List<Element> AnchorsOf(IResource resource)
    {
        foreach (var (known, anchors) in _anchors)
        {
            if (known.IsMatch(resource))
            {
                return anchors;
            }
        }

        var added = new List<Element>();
        _anchors.Add((resource, added));
        return added;
    }
}
