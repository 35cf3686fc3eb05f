/*
 * Turns game content into view models that reward screens can bind to. Both CreateItemViewModel
 * overloads go through Create, which fills a new view model with FillItemViewModel; callers can
 * also fill one they already hold. The content's type decides where the icon comes from and
 * whether amount and shard mark appear.
 */
using Skyline.Configuration;
using Skyline.Configuration.Assets;
using Skyline.Engine.Ui;
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Configuration.Heroes;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Resources;

namespace Skyline.Ui.Framework.Common.Items;

/// <inheritdoc cref="IContentItemViewModelFactory"/>
public sealed class ContentItemViewModelFactory(
    IConfigProviderService configProviderService, IAssetDatabase assetDatabase, ICharacterSkinConfiguration characterSkinConfiguration,
    ICashIconConfiguration cashIconConfiguration) : IContentItemViewModelFactory
{
    /// <summary>
    /// Read once at construction, so missing settings fail here and not at the first reward.
    /// </summary>
    private readonly ResourcesViewSettings _settings = configProviderService.Get<ResourcesViewSettings>()
        ?? throw new InvalidOperationException($"The configuration has no {nameof(ResourcesViewSettings)}.");

    public ContentItemViewModel CreateItemViewModel(ContentItem contentItem) => Create(contentItem.Content, contentItem.Rarity);

    public ContentItemViewModel CreateItemViewModel(IContent content) => Create(content, Rarity.Common);

    public void FillItemViewModel(ContentItemViewModel itemViewModel, IContent? content, Rarity rarity)
    {
        itemViewModel.ItemRarity.Value = rarity;
        // Null or a type not listed here matches no case: only the rarity changes, and the other
        // values stay as they were.
        switch (content)
        {
            case ResourceContent { Resource: var resource }:
                itemViewModel.Amount.Value = resource.Amount;
                // Ad tokens and chest sets still store their amount, but the label is hidden.
                itemViewModel.ShowAmountLabel.Value = resource is not (AdToken or ChestSet);
                itemViewModel.ShowShardIcon.Value = resource is CharacterShards;
                // Cash has icons that depend on the amount. Other resources use the first matching
                // pattern in the settings, or the default icon.
                itemViewModel.IconSprite.Value = resource is Cash
                    ? assetDatabase.GetSprite(cashIconConfiguration.GetCashIcon(resource.Amount))
                    : _settings.GetIcon(content);
                break;
            case CharacterContent or CharacterRandomSkillContent:
                ShowIconOnly(itemViewModel, _settings.GetIcon(content));
                break;
            case CharacterSkinContent skin:
                ShowIconOnly(itemViewModel, assetDatabase.GetSprite(characterSkinConfiguration.GetIconId(skin.CharacterSkinId)));
                break;
            case CharacterSkinProgressionRewardContent reward:
                var icon = characterSkinConfiguration.GetProgressionRewardIconId(reward.CharacterSkinId);
                ShowIconOnly(itemViewModel, assetDatabase.GetSprite(icon));
                break;
            case GadgetContent gadget:
                // The gadget's id serves directly as the id of its sprite, with no lookup in a
                // configuration.
                ShowIconOnly(itemViewModel, assetDatabase.GetSprite(new SpriteAssetId(gadget.GadgetId)));
                break;
        }
    }

    private static void ShowIconOnly(ContentItemViewModel itemViewModel, Sprite icon)
    {
        // Both flags are cleared because the view model may have held a resource before, such as
        // shards with both flags on. Amount keeps its old value, which the hidden label doesn't
        // show.
        itemViewModel.ShowAmountLabel.Value = false;
        itemViewModel.ShowShardIcon.Value = false;
        itemViewModel.IconSprite.Value = icon;
    }

    private ContentItemViewModel Create(IContent content, Rarity rarity)
    {
        var itemViewModel = new ContentItemViewModel();
        FillItemViewModel(itemViewModel, content, rarity);
        return itemViewModel;
    }
}
