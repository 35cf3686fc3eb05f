using Skyline.Engine.Composition;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Webs;

namespace Skyline.App.Installers;

/// <summary>Binds who makes the strands.</summary>
public static class WebBindings
{
    public static void BindWebs(this Bindings bindings, ITemplate<MathWebSpawner> spawner) => bindings.BindObject(spawner).As<IWebSpawner>();
}
