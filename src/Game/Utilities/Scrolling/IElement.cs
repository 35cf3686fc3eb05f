using Skyline.Engine.Scenes;

namespace Skyline.Utilities.Scrolling;

/// <summary>One element of a snapping list.</summary>
public abstract class IElement : Component
{
    public bool IsSelected { get; private set; }

    /// <summary>Raised when the element asks to be moved to the centre.</summary>
    public event Action? Clicked;

    public abstract void Init(object data);

    public virtual void Select() => IsSelected = true;

    public virtual void UnSelect() => IsSelected = false;

    public virtual void Click() => Clicked?.Invoke();

    public virtual void UpdateState()
    {
    }

    /// <summary>Called every step with the distance in elements.</summary>
    public virtual void UpdateDistanceToCenter(float val)
    {
    }
}
