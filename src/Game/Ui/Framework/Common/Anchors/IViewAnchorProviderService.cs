using Skyline.Engine.Ui;
using Skyline.Metagame.Core.Resources;

namespace Skyline.Ui.Framework.Common.Anchors;

/// <summary>Provides the UI element that a collected resource flies to.</summary>
public interface IViewAnchorProviderService
{
    /// <summary>The anchor shown last for this kind of resource, if there is one.</summary>
    Element? Get(IResource resource);

    void Add(IResource resource, Element anchor);

    void Remove(IResource resource, Element anchor);
}
