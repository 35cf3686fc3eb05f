namespace Skyline.Engine.Core.Injection;

/// <summary>Injects dependencies into an existing object's marked methods.</summary>
public interface IInjector
{
    void Inject(object target);
}
