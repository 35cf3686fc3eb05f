using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;

namespace Skyline.Ui.Framework.Windows;

/// <summary>Creates popup views and keeps them in the z-order of the configured list.</summary>
public sealed class PopupViewFactory(PopupsConfig config, [WithId("Popup_parent")] SceneObject parent, Container container)
    : IPopupViewFactory
{
    private readonly Container _container = container.CreateChild(static _ => { });

    public PopupViewBase<T> Build<T>() where T : class, IViewModel
    {
        var view = _container.InstantiateTemplate(TemplateSearch.For<PopupViewBase<T>, T>(config.Popups), parent: parent);
        Sort();
        return view;
    }

    private void Sort()
    {
        for (var i = 0; i < config.Popups.Count; i++)
        {
            foreach (var popup in parent.Children)
            {
                if (popup.Name == config.Popups[i].Name)
                {
                    popup.SiblingIndex = i;
                    break;
                }
            }
        }
    }
}
