/*
 * Turns one chest from the inventory into a list of drops. The chest's id leads to a content pack,
 * which is rolled with the default random service. The drops are returned but not granted or
 * stored here, so the caller must keep them.
 */
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Features.Economy;
using Skyline.Metagame.Features.Grants;
using Skyline.Utilities;
using Skyline.Utilities.Randomness;

namespace Skyline.Metagame.Features.Chests;

/// <inheritdoc cref="IChestModel"/>
public sealed class ChestModel(
    IResourceModel resourceModel, IChestConfiguration chestConfiguration, IContentPackConfiguration contentPackConfiguration) : IChestModel
{
    private readonly IResourceModel _resourceModel = AssertUtils.Required(resourceModel);
    private readonly IChestConfiguration _chestConfiguration = AssertUtils.Required(chestConfiguration);
    private readonly IContentPackConfiguration _contentPackConfiguration = AssertUtils.Required(contentPackConfiguration);

    public ChestDropResult Open(Inventory inventory, ChestId chestId)
    {
        // Checked before the roll, so a chest that can't be taken leads to no roll.
        if (!CanOpen(inventory, chestId))
        {
            throw new InvalidOperationException("Can't open chest now");
        }

        // Roll first: a faulty pack must not cost the player the chest.
        var packId = _chestConfiguration.GetContentPack(chestId);
        var pack = new ContentPack(packId, _contentPackConfiguration, RandomServiceProvider.GetDefault());
        var drops = pack.DropContent();
        _resourceModel.TakeResource(inventory, new ChestSet(chestId, 1));
        // Each drop is given a Guid, so that two drops with equal content can be taken separately.
        return new ChestDropResult(chestId, drops.Select(item => new ChestDropItem(Guid.NewGuid(), item)));
    }

    /// <summary>
    /// Asks for the same set of one chest that Open takes, so the two must change together.
    /// </summary>
    public bool CanOpen(Inventory inventory, ChestId chestId) => _resourceModel.CanTakeResource(inventory, new ChestSet(chestId, 1));
}
