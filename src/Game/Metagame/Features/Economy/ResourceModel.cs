using Skyline.Metagame.Core;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Core.Services;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Economy;

/// <inheritdoc cref="IResourceModel"/>
public sealed class ResourceModel(IInternalStatsProvider internalStatsProvider) : IResourceModel
{
    private readonly IInternalStatsProvider _internalStatsProvider = AssertUtils.Required(internalStatsProvider);

    public void AddResource(Inventory inventory, IResource resource)
    {
        AssertUtils.NotNull(inventory, nameof(inventory));
        AssertUtils.NotNull(resource, nameof(resource));

        switch (resource)
        {
            case Cash cash:
                inventory.Cash.Add(cash);
                _internalStatsProvider.IncrementCumulativeIncome(cash.Amount);
                break;
            case HeroToken heroTokens:
                inventory.HeroTokens.Add(heroTokens);
                break;
            case AdToken adTokens:
                inventory.AdTokens.Add(adTokens);
                break;
            case CharacterShards characterShards:
                inventory.AddCharacterShards(characterShards);
                break;
            case CharacterParts characterParts:
                inventory.AddCharacterParts(characterParts);
                break;
            case ChestSet chestSet:
                inventory.AddChests(chestSet);
                break;
            default:
                throw NotSupported(resource);
        }
    }

    public void TakeResource(Inventory inventory, IResource resource)
    {
        if (!CanTakeResource(inventory, resource))
        {
            throw new InvalidOperationException("The resource can't be taken now");
        }

        switch (resource)
        {
            case Cash cash:
                inventory.Cash.Subtract(cash);
                _internalStatsProvider.IncrementCumulativeExpense(cash.Amount);
                break;
            case HeroToken heroTokens:
                inventory.HeroTokens.Subtract(heroTokens);
                break;
            case AdToken adTokens:
                inventory.AdTokens.Subtract(adTokens);
                break;
            case CharacterShards characterShards:
                inventory.TakeCharacterShards(characterShards);
                break;
            case CharacterParts characterParts:
                inventory.TakeCharacterParts(characterParts);
                break;
            case ChestSet chestSet:
                inventory.TakeChests(chestSet);
                break;
        }
    }

    public bool CanTakeResource(Inventory inventory, IResource resource)
    {
        AssertUtils.NotNull(inventory, nameof(inventory));
        AssertUtils.NotNull(resource, nameof(resource));
        return Held(inventory, resource) is { } held && held.Amount >= resource.Amount;
    }

    public int GetResourceAmount(Inventory inventory, IMatchable<IResource> resourceIdentity)
    {
        AssertUtils.NotNull(inventory, nameof(inventory));
        AssertUtils.NotNull(resourceIdentity, nameof(resourceIdentity));
        return Held(inventory, resourceIdentity)?.Amount ?? throw NotSupported(resourceIdentity);
    }

    private static IResource? Held(Inventory inventory, IMatchable<IResource> resourceIdentity) => resourceIdentity switch
    {
        Cash => inventory.Cash,
        HeroToken => inventory.HeroTokens,
        AdToken => inventory.AdTokens,
        CharacterShards shards => inventory.GetCharacterShards(shards.CharacterId),
        CharacterParts parts => inventory.GetCharacterParts(parts.CharacterId),
        ChestSet chests => inventory.GetChests(chests.ChestId),
        _ => null,
    };

    private static NotImplementedException NotSupported(object resource) =>
        new($"The resource type {resource.GetType().Name} is not supported");
}
