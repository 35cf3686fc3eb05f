namespace Skyline.Engine.Composition;

/// <summary>Gives an existing object what its marked methods ask for.</summary>
public interface IInjector
{
    void Inject(object target);
}
