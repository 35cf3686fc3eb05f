namespace Skyline.Engine.Core.Injection;

/// <summary>Registers bindings; must not resolve anything.</summary>
public interface IInstaller
{
    void InstallBindings(Bindings bindings);
}
