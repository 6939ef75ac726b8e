/*
 * Lets Keys blend values of a type it knows nothing else about.
 */
namespace Lanterns.Content.Figures;

public interface IMixable<T>
{
    static abstract T Mix(T from, T to, float share);
}
