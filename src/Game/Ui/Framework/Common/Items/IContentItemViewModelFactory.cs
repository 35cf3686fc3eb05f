using Skyline.Metagame.Core.Contents;

namespace Skyline.Ui.Framework.Common.Items;

/// <summary>Describes any content as a reward, so that all screens draw it the same way.</summary>
public interface IContentItemViewModelFactory
{
    ContentItemViewModel CreateItemViewModel(ContentItem contentItem);

    /// <summary>The content as a common item.</summary>
    ContentItemViewModel CreateItemViewModel(IContent content);

    void FillItemViewModel(ContentItemViewModel itemViewModel, IContent? content, Rarity rarity);
}
