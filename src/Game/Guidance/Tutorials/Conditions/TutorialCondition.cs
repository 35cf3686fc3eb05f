using Skyline.Engine.Core.Injection;

namespace Skyline.Guidance.Tutorials.Conditions;

/// <summary>A condition that gets its services on its first check, because the container does not create configuration objects.</summary>
public abstract class TutorialCondition : ITutorialCondition
{
    private bool _isConstructed;

    public bool Check(Container container)
    {
        if (!_isConstructed)
        {
            container.Inject(this);
            _isConstructed = true;
        }

        return Check();
    }

    protected abstract bool Check();
}
