namespace Skyline.Engine.Composition;

/// <summary>Registers bindings; must not resolve anything.</summary>
public interface IInstaller
{
    void InstallBindings(Bindings bindings);
}
