using Skyline.Engine.Scenes;

namespace Skyline.Engine.Navigation;

/// <summary>Makes a mesh the game's navigation mesh while this component is enabled.</summary>
public sealed class NavMeshSurface(NavMesh mesh) : Component
{
    protected override void OnEnabled() => Runtime.Navigation.Mesh = mesh;

    protected override void OnDisabled()
    {
        if (Runtime.Navigation.Mesh == mesh)
        {
            Runtime.Navigation.Mesh = null;
        }
    }
}
