namespace Skyline.Engine.Composition;

/// <summary>Tells the container which classes and objects serve which contracts; it makes and asks for none of them.</summary>
public interface IInstaller
{
    void InstallBindings(Bindings bindings);
}
