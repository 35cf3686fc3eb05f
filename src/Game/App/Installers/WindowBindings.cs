/*
 * Registers a view anchor service, an input locker template and a content item factory with the
 * container. The template is given MakeInputLocker itself rather than a finished object; that
 * method builds a scene object and attaches the InputLocker component to it.
 */
using Skyline.Engine.Composition;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Input;
using Skyline.Ui.Framework.Common.Anchors;
using Skyline.Ui.Framework.Common.Items;

namespace Skyline.App.Installers;

/// <summary>Binds what windows of all kinds share.</summary>
public static class WindowBindings
{
    public static void BindWindowServices(this Bindings bindings)
    {
        bindings.Bind<IViewAnchorProviderService, ViewAnchorProviderService>();
        bindings.BindObject(new Template<InputLocker>("Input locker", MakeInputLocker)).AsSelf();
        bindings.Bind<ContentItemViewModelFactory>().AsInterfacesAndSelf();
    }

    private static SceneObject MakeInputLocker()
    {
        var tree = new SceneObject("Input locker");
        tree.Add<InputLocker>();
        return tree;
    }
}
