using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.ViewBinding;

namespace Skyline.Ui.Framework.Windows;

/// <summary>The component that displays a view model and forwards the player's input to it.</summary>
public abstract class ViewBase<T> : Component, IView<T>, IView, IDisposable where T : class, IViewModel
{
    private IBindingContext? _bindingContext;

    /// <summary>Fades the whole view and switches its input; a view without one can't be made invisible.</summary>
    public ElementGroup? ViewCanvasGroup { get; set; }

    /// <summary>Creates the views of child components; only set if the container created this view.</summary>
    public IComponentViewFactory ComponentFactory { get; private set; } = null!;

    /// <summary>Disposed with the view.</summary>
    public List<IDisposable> Disposables { get; } = [];

    public virtual T ViewModel { get; private set; } = null!;

    IViewModel IView.ViewModel => ViewModel;

    [Inject]
    public void Construct(IComponentViewFactory componentFactory) => ComponentFactory = componentFactory;

    public virtual void Bind(T viewModel)
    {
        ViewModel = viewModel;
        _bindingContext = BindUtility.BindView(this, viewModel);
        _bindingContext.Bind();
        OnBind();
    }

    public virtual void Dispose()
    {
        foreach (var disposable in Disposables)
        {
            disposable.Dispose();
        }

        Disposables.Clear();
        _bindingContext?.Dispose();
        OnDisposed();
    }

    public void MakeVisible() => SetVisible(true);

    public void MakeInvisible() => SetVisible(false);

    protected override void OnDestroyed() => Dispose();

    /// <summary>Called once the view has received all values of its view model.</summary>
    protected virtual void OnBind()
    {
    }

    protected virtual void OnDisposed()
    {
    }

    private void SetVisible(bool isVisible)
    {
        if (ViewCanvasGroup is { } group)
        {
            group.Opacity = isVisible ? 1f : 0f;
            group.IsInteractable = isVisible;
            group.BlocksInput = isVisible;
        }
    }
}
