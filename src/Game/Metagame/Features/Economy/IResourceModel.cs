using Skyline.Metagame.Core;
using Skyline.Metagame.Core.Resources;

namespace Skyline.Metagame.Features.Economy;

/// <summary>Adds and removes resources of any kind.</summary>
public interface IResourceModel
{
    void AddResource(Inventory inventory, IResource resource);

    void TakeResource(Inventory inventory, IResource resource);

    bool CanTakeResource(Inventory inventory, IResource resource);

    /// <summary>How much there is of the resource that is the same thing, whatever its own amount.</summary>
    int GetResourceAmount(Inventory inventory, IMatchable<IResource> resourceIdentity);
}
