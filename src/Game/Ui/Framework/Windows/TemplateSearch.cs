using Skyline.Engine.Scenes;

namespace Skyline.Ui.Framework.Windows;

/// <summary>Finds the template whose view shows a view model.</summary>
internal static class TemplateSearch
{
    public static ITemplate<TView> For<TView, TModel>(IReadOnlyList<ITemplate> templates) where TView : class =>
        templates.OfType<ITemplate<TView>>().FirstOrDefault()
        ?? throw new NotImplementedException($"Prefab for {typeof(TModel).Name} model not found");
}
