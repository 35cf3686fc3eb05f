/*
 * Wraps a resource and leaves matching and cloning to it, so two contents match when their
 * resources do.
 */
using Skyline.Metagame.Core.Resources;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Contents;

/// <summary>Gives an amount of a resource.</summary>
public sealed class ResourceContent : IContent
{
    public ResourceContent(IResource resource)
    {
        AssertUtils.NotNull(resource, nameof(resource));
        Resource = resource;
    }

    public IResource Resource { get; private set; }

    public bool IsMatch(IContent? other) => other is ResourceContent same && same.Resource.IsMatch(Resource);

    /// <summary>
    /// The resource is cloned too, so that the copy doesn't share the resource object.
    /// </summary>
    public IContent Clone() => new ResourceContent(Resource.Clone());
}
